namespace App.Weapons;

/// <summary>Goes round and round from point to point: something to shoot at.</summary>
public sealed class autoTarget : Component
{
    /// <summary>Metres a second.</summary>
    public float speed;
    public Transform[] targets = [];

    /// <summary>The point reached last.</summary>
    int count;

    int Next => count + 1 < targets.Length ? count + 1 : 0;

    protected override void OnFirstFrame() => Transform.Position = targets[0].Position;

    protected override void OnFrame()
    {
        var goal = targets[Next].Position;
        Transform.Position = Maths.MoveTowards(Transform.Position, goal, speed * Time.Delta);
        if (Vector3.Distance(Transform.Position, goal) < 1e-5f)
            count = Next;
    }
}
