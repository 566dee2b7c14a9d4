namespace App.Minigames.HairDressing;

/// <summary>What somebody is told who has just come out of a template.</summary>
public abstract class InitializeSettingsBase;
