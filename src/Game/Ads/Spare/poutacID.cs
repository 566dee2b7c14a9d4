namespace App.Ads;

/// <summary>Notes what the shop calls a game.</summary>
public sealed class poutacID : Component
{
    public string ID_hry = "";
}
