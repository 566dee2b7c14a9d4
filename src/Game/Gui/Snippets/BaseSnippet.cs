namespace App.GUI;

/// <summary>A small part of the display that shows what all screens know.</summary>
public abstract class BaseSnippet : AbstractSnippet<GlobalVars>;
