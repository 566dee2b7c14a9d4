namespace App.Scenery;

/// <summary>Sends waves through a cloth that is held at x 0 and flies towards x.</summary>
public sealed class FlagWind : Component
{
    public Mesh cloth = null!;

    /// <summary>Metres to either side at the free end, waves on a metre and waves a second.</summary>
    public float reach = 0.22f, density = 0.42f, speed = 1.5f;

    protected override void OnFrame()
    {
        for (var i = 0; i < cloth.Positions.Length; i++)
        {
            ref var corner = ref cloth.Positions[i];
            var (sin, cos) = MathF.SinCos((corner.X * density - Time.Now * speed) * MathF.Tau + corner.Y);
            var swing = reach * MathF.Min(1, corner.X);
            corner.Z = sin * swing;
            var side = MathF.Sign(cloth.Normals[i].Z);
            cloth.Normals[i] = Vector3.Normalize(new Vector3(-cos * swing * density * MathF.Tau, 0, 1)) * side;
        }
        cloth.Changed();
    }
}
