/*
 * Makes small copies of the game's effects for the stage. Build lists them in the order in which
 * they are shown, and the helpers differ in how an effect is kept going: Lasting leaves it
 * running, Again and Firework restart it through Encore, and Worn puts it on a person. Most go
 * through Model, which copies the parts and shrinks them, so the loaded templates keep their own
 * size.
 */
using Content.Bystanders;
using Content.Clips;
using static Content.Things.Placing;

namespace Content.Gallery;

/// <summary>What there is to see, each about as large as a person. Their names are those of the developers.</summary>
static class Exhibits
{
    public static SceneObject[] Build()
    {
        SceneObject[] all =
        [
            Lasting("Fire", "Fire", 1.7f), Worn("Electricity", "HumanElectricity"), Again("Explosion", "Explosion", 4, 0.55f),
            Model("Black hole", 0.28f, [Awake(Resources.Load<SceneObject>("Powers/BlackHole")!.Children[0], 6)]), Firework("Willow"),
            Lasting("Fountain", "FountainWater", 1.3f), Again("Level up", "LevelUp", 3.5f, 1, Somebody()),
            Model("Thunder storm", 0.28f, [Resources.Load<SceneObject>("Powers/ThunderStorm")!.Find<AbilityStorm>()!.effect!]),
            Worn("Acid", "HumanAcid"), Firework("Rings"),
            Model("Tornado", 0.14f, Resources.Load<SceneObject>("Powers/Storms/Tornado")!.Children),
            Again("Confetti", "Confetti", 3.5f, 1.2f), Worn("Flames", "HumanFire"), Again("Splash", "SeaSplash", 3.2f, 0.9f),
            Model("Ward", 1, [.. Resources.Load<SceneObject>("Powers/ShieldBarrier")!.Children, Somebody()]), Firework("RedPeony"),
        ];
        // All sleep at first, so that they don't play on top of each other; the gallery's screen
        // gets this same array to choose from.
        foreach (var exhibit in all)
            exhibit.Active = false;
        return all;
    }

    static SceneObject Lasting(string name, string effect, float scale) => Model(name, scale, [Effect(effect)]);

    /// <param name="every">Seconds from one show to the next.</param>
    static SceneObject Again(string name, string effect, float every, float scale, params SceneObject[] company) =>
        Model(name, 1, company).With(Model(name, scale, [Effect(effect)]).With(new Encore { every = every }));

    /// <summary>
    /// Shows the burst alone, without the flight. The height is divided by the scale because the
    /// model shrinks it again: 1.9 / 0.13 is about 14.6, which ends up at 1.9 metres.
    /// </summary>
    static SceneObject Firework(string kind)
    {
        const float Scale = 0.13f;
        var rocket = Resources.Load<SceneObject>("Festivals/" + kind)!;
        return Model(rocket.Name, Scale, [Awake(rocket.Find<Firework>()!.burst!, 1.9f / Scale)]).With(new Encore { every = 2.8f });
    }

    /// <summary>On somebody who doesn't mind.</summary>
    static SceneObject Worn(string name, string effect)
    {
        // Wearing needs the very objects that are added as children, so the effect is copied here,
        // once, and not handed to Model.
        var (person, worn) = (Somebody("Man02"), Effect(effect).Copy());
        return new(name) { Components = { new Wearing { person = person, effect = worn } }, Children = { person, worn } };
    }

    static SceneObject Somebody(string look = "Heroine") =>
        Resources.Load<SceneObject>("People/" + look)!.Copy().Firm().Busy(Solo.Of(Idling.Idle)).At(0, 0, 0, yaw: 205);

    /// <summary>Of something that waits in its power until it is called.</summary>
    static SceneObject Awake(SceneObject sleeping, float height)
    {
        // Copied before it is woken, otherwise the template itself would be awake from then on.
        var part = sleeping.Copy();
        part.Active = true;
        return part.At(0, height, 0);
    }

    static SceneObject Effect(string name) => Resources.Load<SceneObject>("Effects/" + name)!;

    /// <summary>Copies of the parts in another size, with everything that is measured in metres of the world.</summary>
    static SceneObject Model(string name, float scale, IEnumerable<SceneObject> parts)
    {
        // Again adds its scaled model to an outer one that is already finished, so nothing is
        // shrunk twice, and its Encore restarts the effect but not the person beside it.
        var model = new SceneObject(name)
        {
            Transform = { LocalScale = new(scale) }, Children = { parts.Select(static part => part.Copy()) },
        };
        // Scaling the object doesn't reach values in metres of the world, so they are adjusted one
        // by one. A range of 170 at a scale of 0.13 becomes 22.1; the lower limit of 5 keeps small
        // lights visible.
        foreach (var light in model.FindAllBelow<Light>(includeInactive: true))
            light.range = MathF.Max(5, light.range * scale);
        foreach (var sound in model.FindAllBelow<AudioSource>(includeInactive: true))
            sound.volume *= 0.5f;
        // The test for heavy pieces has to come before gravity is scaled: 1 at a scale of 0.28
        // becomes 0.28 and would no longer count as heavy.
        foreach (var particles in model.FindAllBelow<ParticleSystem>(includeInactive: true).Where(static system => system.worldSpace))
        {
            // Heavy pieces jump on the stage and off the columns.
            (particles.collides, particles.bounce) = (particles.gravity >= 0.9f, 0.3f);
            (particles.gravity, particles.turbulence) = (particles.gravity * scale, particles.turbulence * scale);
        }
        foreach (var bolts in model.FindAllBelow<Lightning>(includeInactive: true))
        {
            (bolts.beginRadius, bolts.endRadius, bolts.drop) = (bolts.beginRadius * scale, bolts.endRadius * scale, bolts.drop * scale);
            // The widths belong to the single bolts, not to the Lightning, so they need a loop of
            // their own.
            foreach (var bolt in bolts.bolts)
                (bolt.startWidth, bolt.endWidth) = (bolt.startWidth * scale, bolt.endWidth * scale);
        }
        return model;
    }
}
