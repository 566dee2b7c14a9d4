namespace App.GUI;

public abstract class BaseSnippet : AbstractSnippet<GlobalVars>;
