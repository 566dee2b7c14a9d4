namespace App.Clothing;

/// <summary>Is sewn onto the person above it for as long as it is shown.</summary>
public sealed class Garment : Component
{
    public Pattern pattern = null!;

    /// <summary>Of the standing body: around this place its own pose moves, turns and scales it.</summary>
    public Vector3 pivot;

    /// <summary>Cloth that moves by itself, as long as nothing is worn over the parts below it.</summary>
    public SceneObject[] looseEnds = [];
    public int looseOver;

    Tailor? tailor;

    /// <summary>From where it is cut to where it is worn.</summary>
    public Matrix4x4 Fit => Matrix4x4.CreateTranslation(-pivot) * Matrix4x4.CreateScale(Transform.LocalScale)
        * Matrix4x4.CreateFromQuaternion(Transform.LocalRotation) * Matrix4x4.CreateTranslation(pivot + Transform.LocalPosition);

    internal void LetHang(int hidden)
    {
        foreach (var end in looseEnds)
            end.Active = (hidden & looseOver) == 0;
    }

    protected override void OnEnabled()
    {
        if (TryFindAbove(out tailor))
            tailor.PutOn(this);
    }

    protected override void OnDisabled() => tailor.OrNull()?.TakeOff(this);
}
