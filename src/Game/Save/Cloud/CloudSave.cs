namespace App.Save;

/// <summary>What the cloud keeps of a player.</summary>
public sealed class CloudSave
{
    public string Name = "";
    public EntityValues Player = new(), Settings = new();
}
