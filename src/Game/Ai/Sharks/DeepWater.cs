namespace App.AI;

/// <summary>
/// Water so deep that a shark, whose classes begin with Qv, comes for a hero who swims in it for long. Whoever leaves it in time
/// gets away.
/// </summary>
public sealed class DeepWater : Component
{
    public Bounds area;

    /// <summary>Seconds that a swimmer is left in peace.</summary>
    public float patience = 10;
    public SceneObject sharkTemplate = null!;

    PlayerModel player = null!;
    QvSharkController? shark;
    float swimmingTime;

    protected override void OnCreated() => player = ServiceLocator.GetPlayerModel();

    protected override void OnFrame()
    {
        if (player.SwimController.OrNull() is not { } swimmer || !swimmer.Running() || !area.Contains(swimmer.Transform.Position))
        {
            swimmingTime = 0;
            CallOff();
            return;
        }
        swimmingTime += Time.Delta;
        if (swimmingTime >= patience && !swimmer.TryFind<QvSharkFlag>(out _))
            SendShark(swimmer.Object);
    }

    void SendShark(SceneObject victim)
    {
        var flag = victim.Add<QvSharkFlag>();
        victim.Find<Resetor>().OrNull()?.Add(flag);
        if (!shark.Exists())
        {
            shark = sharkTemplate.Instantiate(victim.Transform.Position, victim.Transform.Rotation).Find<QvSharkController>()!;
            shark.Initialization();
        }
        shark.StartAttack(victim, victim.FindAbove<VehicleComponents>());
    }

    void CallOff()
    {
        if (!shark.Exists() || !shark.IsFollowing)
            return;
        shark.GiveUp();
        player.HeroObject.OrNull()?.Find<QvSharkFlag>().OrNull()?.Destroy();
    }
}
