/*
 * Starts the effects from their templates and checks that they show something, end when they
 * should, take a colour as a whole and need no new memory when one was prepared. Effects that
 * cover a body are first laid on a box with a mesh, as they have nothing to cover by themselves.
 * Whether something is seen is judged by counted particles, renderers or a material effect, not by
 * a picture.
 */
namespace Game.Tests.Effects;

public sealed class EffectTests : GameTest
{
    [Fact]
    public void Every_effect_shows_something_at_once_and_bursts_end_by_themselves()
    {
        foreach (var template in Resources.LoadAll<SceneObject>("Effects"))
        {
            var effect = template.Instantiate(new Vector3(3, 0, 0), Quaternion.Identity);
            effect.Active = true;
            if (effect.TryFind(out PSMeshRendererUpdater? laid))
                Lay(laid);
            // Some are started by their owner.
            foreach (var system in effect.FindAllBelow<ParticleSystem>())
                system.Play(withChildren: false);
            // The effect moves at 5 metres a second, 1 metre in all, so that those which only show
            // something in motion do so too.
            for (var time = 0f; time < 0.2f; time += Picture)
            {
                effect.Transform.Position += Vector3.UnitX * (5 * Picture);
                Run(Picture);
            }

            var systems = effect.FindAllBelow<ParticleSystem>();
            // One of the three is enough: living particles, a mesh, or a material that is put on
            // whatever is hit.
            Assert.True(systems.Sum(system => system.Count) > 0 || effect.TryFindBelow<MeshRenderer>(out _)
                || effect.TryFind<AddMaterialOnHitEffect>(out _), template.Name);
            Run(10);
            // After ten seconds a system must be alive exactly if it loops. This finds bursts that
            // don't end as well as loops that stop.
            Assert.All(systems, system => Assert.Equal(system.loop, system.IsAlive(withChildren: false)));
            // Destroyed at once, so that the next template is tried without the remains of this
            // one.
            effect.DestroyNow();
        }
    }

    [Fact]
    public void A_fire_on_somebody_turns_blue_with_its_flames_and_its_light()
    {
        var effect = Resources.Load<SceneObject>("Effects/HumanFire")!.Instantiate();
        var laid = effect.Find<PSMeshRendererUpdater>()!;
        laid.UpdateMeshEffect(World.Place(new SceneObject("Box") { Components = { new MeshRenderer { mesh = Shapes.Box(1, 1, 1) } } }));

        laid.Color = Color.Blue;
        Run(0.1f);

        // Light, overlay and each colour over the life of the flames are checked together, since a
        // single one left out would still burn red.
        Assert.All([effect.FindBelow<Light>()!.color, laid.overlay!.color, .. effect.FindBelow<ParticleSystem>()!.colorOverLife],
            static color => Assert.True(color.B > color.R, $"{color}"));
    }

    [Fact]
    public void An_effect_that_waits_for_its_first_use_takes_no_new_memory_then()
    {
        var effects = World.Place(new("Effects") { Components = { new EffectsManager() } }).Find<EffectsManager>()!;
        var splash = Resources.Load<SceneObject>("Effects/Splash")!.Find<GameplayEffect>()!;
        effects.AddSpare(splash);
        // The spare is made ready here, outside the measurement, so that only its first use is
        // counted.
        Run(0.1f);

        GameplayEffect shown = null!;
        // Fetching, activating and the first pictures are all measured, because memory could be
        // taken at any of these steps.
        var taken = NewMemory.TakenBy(() =>
        {
            shown = effects.GetEffect(splash)!;
            shown.Activate(Vector3.UnitY);
            Run(0.1f);
        });

        Assert.Equal(0, taken);
        // Shows that the effect really ran; one that did nothing would take no memory either.
        Assert.True(shown.FindBelow<ParticleSystem>()!.Count > 0);
    }

    static void Lay(PSMeshRendererUpdater effect)
    {
        var body = World.Place(new SceneObject("Body")
        {
            Components = { new MeshRenderer { mesh = Shapes.Box(1, 2, 1), material = Palette.Red } },
        });
        effect.UpdateMeshEffect(body);
    }
}
