namespace App.GUI;

/// <summary>A sign on the map plane. Every window onto the map shows it where it stands.</summary>
public sealed class MapMark : Component
{
    public Picture? picture;
    public Color color = Color.White;

    /// <summary>In canvas units, whatever the zoom.</summary>
    public float size = 26;

    /// <summary>It points somewhere and needs no badge; others stay upright.</summary>
    public bool turns;

    /// <summary>Words in place of a picture: the name of a district.</summary>
    public int textID;
}
