/*
 * Loads the whole "Yard" scene for each test and lets it settle for half a second before anything
 * is checked. The tests then act as a player does, through keys or by moving the player's object,
 * and wait with RunUntil for the scene to answer. Enter changes between the cart and the figure on
 * foot, and many tests depend on which of the two is in use.
 */
using App.Scenery;

namespace Game.Tests.Places;

public sealed class YardTests : GameTest
{
    public YardTests()
    {
        SceneLoader.Load("Yard");
        Run(0.5f);
    }

    /// <summary>
    /// Looked up afresh at each call, so after Enter it can be another object than before. A test
    /// that follows one figure through the change has to keep it in a variable.
    /// </summary>
    static SceneObject Player => World.FindByTag(Tags.Player)!;

    [Fact]
    public void The_shed_opens_for_the_cart_and_closes_behind_it()
    {
        var door = World.Find<Dvere>()!;
        var leaf = door.Object.Children.Single(part => part.Name == "Leaf").Transform;
        // The absolute value makes it irrelevant to which side the leaf swings.
        float Turn() => MathF.Abs(Maths.DeltaAngle(0, leaf.LocalEulerAngles.Y));
        Assert.False(door.Otevreno);
        Assert.Equal(0, Turn(), 1f);

        Player.Transform.Position = door.Transform.Position - door.Transform.Forward * 2 + Vector3.UnitY * 0.5f;
        // Both have to be true at the same moment: the sound must still be playing when the leaf
        // has passed 95 degrees.
        RunUntil(() => door.Find<AudioSource>()!.IsPlaying && Turn() > 95);

        Player.Transform.Position = new(0, 0.5f, -9);
        RunUntil(() => Turn() < 1);
        Assert.False(door.Otevreno);
    }

    [Fact]
    public void Knocked_over_boxes_are_put_back_by_a_key()
    {
        var boxes = World.FindByName("Boxes")!.FindAllBelow<Body>();
        var places = boxes.ConvertAll(box => box.Transform.Position);
        // The distance of the box that is farthest from its place, so a single box left lying is
        // enough to fail the test.
        float Astray() => boxes.Zip(places, (box, place) => Vector3.Distance(box.Transform.Position, place)).Max();
        foreach (var box in boxes)
            box.Velocity = new(0, 4, -6);
        // Without this wait the key could be pressed while the boxes still stand, and the last
        // check would prove nothing.
        RunUntil(() => Astray() > 3);

        Hands.Tap(Key.R);
        Run(0.5f);

        Assert.Equal(0, Astray(), 0.1f);
    }

    [Fact]
    public void Flower_boxes_stand_on_the_slope_as_steeply_as_it_is()
    {
        var boxes = World.FindByName("Flower bank")!.FindAllBelow<BoxCollider>().ConvertAll(box => box.Transform);

        Assert.Equal(4, boxes.Count);
        Assert.All(boxes, box =>
        {
            // The ray starts a metre above the box and asks only for the Ground layer, so that the
            // point and normal come from the slope and not from something standing on it.
            Assert.True(PhysicsQuery.Ray(box.Position + Vector3.UnitY, -Vector3.UnitY, out var ground, mask: Layers.Mask(Layers.Ground)));
            Assert.Equal(ground.Point.Y, box.Position.Y, 0.05f);
            Assert.Equal(12.3f, Maths.Angle(box.Up, Vector3.UnitY), 0.2f);
            // The angle to the vertical alone would also be right for a box that leans 12.3
            // degrees the wrong way. The comparison with the ground's normal rules that out.
            Assert.Equal(0, Maths.Angle(box.Up, ground.Normal), 0.2f);
        });
    }

    [Fact]
    public void On_foot_the_player_runs_where_he_looks()
    {
        Hands.Tap(Key.Enter);
        Run(0.5f);
        // Both are taken before the key is held, because the walk is measured from the start and
        // against the view he had then.
        var (start, ahead) = (Player.Transform.Position, Camera.Main!.Transform.Forward);

        Hands.Hold(Key.W);
        RunUntil(() => Vector3.Distance(Player.Transform.Position, start) > 1);

        Assert.Equal(0, Maths.Angle(Maths.Flat(Player.Transform.Position - start), Maths.Flat(ahead)), 10f);
    }

    /// <summary>But not too hard: he is here to learn.</summary>
    [Fact]
    public void Whoever_hits_a_partner_on_the_range_is_hit_back()
    {
        Run(4);
        Hands.Tap(Key.Enter);
        Run(1);
        var partner = World.FindAllByTag(Tags.Enemy).First(static person => person.Name.Contains("Man05"));
        var (health, hits) = (Player.Find<Health>()!, 0);
        health.OnDamage += (_, _, _) => hits++;
        // Puts the player one unit in front of the partner, face to face, so that neither has to
        // walk up first.
        Player.Transform.SetPose(
            partner.Transform.Position + partner.Transform.Forward, Maths.LookRotation(-partner.Transform.Forward));
        partner.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Player);
        Run(15);
        // Three hits in 15 seconds show that the partner does fight back, while at least 0.7 of
        // full health must be left after all of them.
        Assert.InRange(hits, 3, 100);
        Assert.InRange(health.GetCurrentHealth(), 0.7f, 1);
    }

    /// <summary>On foot, the same key throws.</summary>
    [Fact]
    public void Pictures_are_numbered_and_taken_from_the_cart_only()
    {
        Hands.Tap(Key.G);
        Run(0.1f);
        Hands.Tap(Key.G);
        Run(0.1f);
        Assert.Equal(2, Preferences.GetInt("number"));

        Hands.Tap(Key.Enter);
        Run(0.2f);
        Hands.Tap(Key.G);
        Run(0.1f);
        // The third G is pressed on foot, so the number must stay at the 2 reached in the cart.
        Assert.Equal(2, Preferences.GetInt("number"));
    }

    [Fact]
    public void At_the_range_a_key_takes_the_next_weapon_and_back_in_the_cart_the_mouse_still_looks_around()
    {
        Press(Key.Enter);
        Run(1);
        var weapons = Player.Find<WeaponInventory>()!;
        var first = weapons.GetCurrentRunningGunType();
        Press(Key.Tab);
        RunUntil(() => weapons.GetCurrentRunningGunType() != first, 3);

        Press(Key.Enter);
        Assert.True(Input.CursorCaptured);
    }

    [Fact]
    public void Whoever_blows_himself_up_at_the_range_stands_there_again_soon()
    {
        Press(Key.Enter);
        var health = Player.Find<Health>()!;
        health.Kill(DamageTypes.Explosion, null);
        RunUntil(() => !health.Dead(), 10);
        Run(0.5f);
        var before = Player.Transform.Position;
        Hands.Hold(Key.W);
        Run(1);
        // Being alive again is not enough: he must also obey the keys, so he has to get more than
        // a metre away within a second.
        Assert.True(Vector3.Distance(before, Player.Transform.Position) > 1);
    }

    /// <summary>Also when he gets up only then, has sat in a car there, or still does.</summary>
    [Theory]
    [InlineData("dead", 1)]
    [InlineData("dead", 6)]
    [InlineData("drives", 1)]
    [InlineData("has driven", 1)]
    public void Whoever_is_back_in_the_cart_moves_nothing_else_with_its_keys(string state, float seconds)
    {
        Press(Key.Enter);
        var hero = Player;
        if (state == "dead")
            hero.Find<Health>()!.Kill(DamageTypes.Explosion, null);
        else
        {
            // Takes a car whose object has no parent, that is, one standing in the scene on its
            // own and not as part of something else.
            var car = World.FindAll<VehicleComponents>().Find(static car => !car.Object.Parent.Exists())!;
            hero.Find<CarDriver>()!.RunDirectlySitting(car);
            if (state == "has driven")
                car.KickOffEverybody();
        }
        Run(seconds);

        Press(Key.Enter);
        // Leaves time for whatever is still under way, such as getting up, before his place is
        // noted. After that the distance must be exactly 0, without tolerance.
        Run(5);
        var stand = hero.Transform.Position;
        Hands.Hold(Key.W);
        Run(2);
        Assert.Equal((false, 0), (hero.ActiveInHierarchy, Vector3.Distance(stand, hero.Transform.Position)));
        Hands.Release(Key.W);

        Press(Key.Enter);
        Assert.True(hero.ActiveInHierarchy);
    }
}
