/*
 * Shows the bosses one at a time on the proving ground, each made from its prefab, filmed and
 * destroyed before the next. Show plays the states of the animator directly, without a fight.
 */
using App;
using App.Bosses;
using App.Core;
using Views.Effects;

namespace Views.Combat;

/// <summary>Each boss from near and from 200 m, and how it roars, strikes and dies. MONSTERS=Karcinomorph plays only that one.</summary>
public sealed class MonstersView : View
{
    /// <summary>
    /// Unset or empty means all bosses. Otherwise the prefab's name must match exactly, capitals
    /// included, and an unknown name leaves none.
    /// </summary>
    static readonly string wanted = Environment.GetEnvironmentVariable("MONSTERS") ?? "";

    public override string Scene => "ProvingGround";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Do(() => World.FindByTag(Tags.Player)!.Transform.Position = new(0, 0.1f, -60)),
        .. SettingsManager.BossSettings.items.Where(boss => wanted.Length == 0 || boss.prefab!.Object.Name == wanted)
            .Select(static boss => (Step)(stage => Show(stage, boss.prefab!.Object))),
    ];

    static void Show(Stage stage, SceneObject template)
    {
        var boss = template.Instantiate(Vector3.Zero, Maths.Euler(0, 180));
        // Keeps the boss from noticing victims while it is posed.
        boss.FindBelow<NearbyVictimsDetector>()!.Enabled = false;
        var animator = boss.Find<Animator>()!;
        animator.alwaysPosed = true;
        Watching.From(new(7, 4.5f, -14), -26, 7);
        stage.Play(0.5f);
        stage.TakePicture(template.Name);
        foreach (var state in animator.controller!.Layers[0].States.Where(static state => state.Name != "Grounded"))
        {
            animator.Play(state.Name);
            // The cast demands a plain clip in every state but Grounded; another kind of motion
            // would throw.
            var length = ((AnimationClip)state.Motion!).Length;
            // A clip of 1.7 s is taken every 0.2 s, so the eight pictures end shortly before the
            // clip does.
            stage.TakeFilm($"{template.Name}-{state.Name.ToLowerInvariant().Replace('.', '-')}", frames: 8, length / 8.5f);
        }
        animator.Play("Grounded");
        animator.SetFloat("Speed", 1);
        stage.TakeFilm(template.Name + "-walk", frames: 6, 0.16f);
        Watching.From(new(0, 6, -200), 0, 1);
        stage.Play(0.1f);
        stage.TakePicture(template.Name + "-200m");
        boss.Destroy();
        stage.Play(0.1f);
    }
}
