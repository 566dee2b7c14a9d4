namespace App.Core;

/// <summary>An entry of a catalogue, found by its id.</summary>
public abstract class SettingsItem : Asset
{
    public string id = "";

    /// <summary>Catalogues still find the entry; whoever offers entries to players leaves it out.</summary>
    public bool isDisabled;

    public virtual string ID => id;

    public bool IsDisabled => isDisabled;
}
