namespace App.Weapons;

/// <summary>What guns draw over the picture. They ask anew in every frame; what nobody asks for any more goes.</summary>
public sealed class GunOverlay : Component
{
    public GunMark template = null!;

    readonly List<GunMark> marks = [];
    int shown;

    /// <param name="at">In pixels.</param>
    /// <param name="named">Its name and distance stand beside the mark.</param>
    public void Show(Picture? picture, Vector3 at, SceneObject? named = null, int metres = 0)
    {
        if (shown == marks.Count)
            marks.Add(template.Instantiate(Object));
        marks[shown++].Show(picture, at, named, metres);
    }

    protected override void OnFrame()
    {
        for (var i = shown; i < marks.Count; i++)
            marks[i].Object.Active = false;
        shown = 0;
    }
}
