namespace App.Showpieces;

/// <summary>Keeps its particles few. Their size always follows that of the object and of all above it.</summary>
public sealed class ParticleOptionsEditor : Component
{
    const int Most = 150;

    protected override void OnFirstFrame() => Find<ParticleSystem>().OrNull()?.maxCount = Most;
}
