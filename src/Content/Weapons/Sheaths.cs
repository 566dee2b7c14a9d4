/*
 * Hangs two crossed sheaths on a person's back: the sheaths are cut as a garment piece, while the
 * hilts are scene objects of their own under the chest bone. Both are set by Place and Turn with
 * the same side, -1 or 1, so each hilt stays in line with its sheath. HangOn must have run on a
 * person before HiltsOf is asked for his hilts.
 */
using App.Clothing;
using Content.People;
using Content.Weapons.Models;

namespace Content.Weapons;

/// <summary>Two katanas that cross on a back.</summary>
static class Sheaths
{
    const string Hilts = "Hilts";

    /// <summary>No scarf hangs down over them.</summary>
    static readonly Piece worn = new("Sheaths", Skin.Back, static (into, _) =>
    {
        var sheath = into.IsCoarse ? Cutting.FarSheath : Cutting.Sheath;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            into.Shell(HumanBone.Chest, sheath.Transformed(Matrix4x4.CreateFromQuaternion(Turn(side))
                * Matrix4x4.CreateTranslation(Place(side))));
    });

    public static SceneObject HiltsOf(SceneObject person) =>
        HumanSkeleton.BonesBelow(person)[(int)HumanBone.Chest].Children.First(static part => part.Name == Hilts);

    public static SceneObject HangOn(SceneObject person, Physique body)
    {
        HumanSkeleton.BonesBelow(person)[(int)HumanBone.Chest].Children.Add(new SceneObject(Hilts) { Children = { Hilt(-1), Hilt(1) } });
        return person.With(new SceneObject("Sheaths") { Components = { new Garment { pattern = PiecePattern.Of(worn, body) } } });
    }

    static SceneObject Hilt(int side)
    {
        var hilt = new SceneObject("Hilt") { Components = { new MeshRenderer { mesh = Cutting.Hilt } } };
        hilt.Transform.SetLocalPose(Place(side), Turn(side));
        return hilt;
    }

    /// <param name="side">1 for the one over the right shoulder, which lies over the other.</param>
    static Vector3 Place(int side) => new(side * 0.21f, 0.37f, -0.165f - 0.018f * side);

    /// <summary>
    /// Side 1 points down towards negative x and side -1 down towards positive x, which makes the
    /// two cross.
    /// </summary>
    static Quaternion Turn(int side) => Maths.LookRotation(new(-side * 0.46f, -0.88f, -0.03f), Vector3.UnitZ);
}
