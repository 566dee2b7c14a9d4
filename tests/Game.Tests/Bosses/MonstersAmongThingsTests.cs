/*
 * Checks that monsters knock over the things of the street, both with a blow and by walking past.
 * Things are instantiated by name through Thing, and a fall is read from the Y of their up vector,
 * which is 1 when upright and near 0 when lying.
 */
using App.Bosses;

namespace Game.Tests.Bosses;

public sealed class MonstersAmongThingsTests : BossTest
{
    /// <param name="steps">A rush hits in each of them.</param>
    [Theory]
    [InlineData("Blow", 1)]
    [InlineData("Rush", 40)]
    public void A_monsters_blow_fells_the_lamp_beside_its_victim(string hit, int steps)
    {
        var lamp = Thing("Lamp", new(1, 0, -20));
        var blow = Resources.Load<SceneObject>($"Bosses/Hits/{hit}")!.Instantiate(new(0, 1, -21), Quaternion.Identity)
            .Find<BossAreaDamage>()!;
        // The rush is applied again after every physics step, forty times, while the blow lands
        // once.
        for (var step = 0; step < steps; step++)
        {
            blow.HitNow(blow.Object);
            Run(Time.PhysicsStep);
        }
        // Below 0.5 the lamp leans by more than 60 degrees.
        RunUntil(() => lamp.Transform.Up.Y < 0.5f, 4);
        Assert.InRange(Maths.Flat(lamp.Transform.Position - new Vector3(1, 0, -20)).Length(), 1, 15);
    }

    [Theory]
    [InlineData("Mailbox", 2)]
    [InlineData("Hydrant", 0)]
    public void What_a_monster_brushes_past_falls_over(string kind, float aside)
    {
        Call("gravelKing");
        var thing = Thing(kind, new(aside, 0, 11));
        // It stands without a Body until it is knocked loose, so the appearance of one marks the
        // touch.
        RunUntil(() => thing.Find<Body>().Exists(), 6);
        Run(2);
        Assert.InRange(thing.Transform.Up.Y, -0.5f, 0.5f);
        Assert.InRange(thing.Transform.Position.Z, 6, 10);
    }

    static SceneObject Thing(string name, Vector3 at) =>
        Resources.Load<SceneObject>($"City/Props/{name}")!.Instantiate(at, Quaternion.Identity);
}
