namespace App.Weapons;

/// <summary>One picture that a gun draws over the world, with words to its right.</summary>
public sealed class GunMark : Component
{
    public Image image = null!;
    public Label words = null!;

    SceneObject? named;
    int metres;

    public void Show(Picture? picture, Vector3 at, SceneObject? named, int metres)
    {
        Object.Active = true;
        Transform.Position = at;
        image.picture = picture;
        image.Enabled = picture is not null;
        if (this.named == named && this.metres == metres)
            return;
        (this.named, this.metres) = (named, metres);
        words.text = named.Exists() ? $"{named.Name} {metres}m." : "";
    }
}
