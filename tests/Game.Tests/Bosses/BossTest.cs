using App.Bosses;
using Game.Tests.Ai;

namespace Game.Tests.Bosses;

/// <summary>The hero fifteen metres before the place where bosses arrive.</summary>
public abstract class BossTest : StreetLifeTest
{
    protected BossTest()
    {
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 3, -6) },
            Components = { new Camera() } });
        Resources.Load<SceneObject>("Scenes/BossGround")!.Instantiate(new Vector3(0, 0, 15), Maths.Euler(0, 180));
        Run(0.1f);
    }

    protected static BossManager Manager => World.Find<BossManager>()!;

    protected static PlayerSaveEntity Save => ServiceLocator.Get<SaveEntities>()!.PlayerSave;

    protected Health HeroHealth => Hero.Find<Health>()!;

    /// <summary>He is there, has roared, and is after the hero.</summary>
    protected static Boss Call(string id)
    {
        var boss = Manager.SpawnBoss(id);
        RunUntil(() => boss.Object.Active);
        RunUntil(() => !boss.Find<BossAIController>()!.BossBlackboard.IsRoaring);
        return boss;
    }
}
