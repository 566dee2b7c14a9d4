namespace App.Scenery;

/// <summary>The moving picture on it stands still while nobody looks.</summary>
public sealed class AdmixVideoOptimal : Component
{
    protected override void OnVisible() => Play(true);

    protected override void OnHidden() => Play(false);

    void Play(bool isOn) => Find<DriftingPicture>().OrNull()?.Enabled = isOn;
}
