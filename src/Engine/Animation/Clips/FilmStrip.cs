namespace Engine.Animation;

/// <summary>A row of figures that show one clip at equal distances in time, to judge its flow, its weight and its feet.</summary>
public static class FilmStrip
{
    /// <param name="figure">Makes one figure; its animator is switched off.</param>
    /// <param name="clip">The first figure shows its start, the last one its end.</param>
    /// <param name="spacing">Metres between two figures, to the right.</param>
    public static SceneObject Build(Func<SceneObject> figure, AnimationClip clip, int pictures = 9, float spacing = 1)
    {
        var strip = new SceneObject($"Film strip of {clip.Name}");
        for (var i = 0; i < pictures; i++)
        {
            var shown = figure();
            if (shown.TryFindBelow(out Animator? animator, includeInactive: true))
                animator.Enabled = false;
            shown.Transform.LocalPosition = new(i * spacing, 0, 0);
            // A loop's end is its start, so its last picture stands just before it.
            clip.Show(shown, clip.Length * i / (pictures - (clip.loop ? 0 : 1)));
            strip.Children.Add(shown);
        }
        return strip;
    }
}
