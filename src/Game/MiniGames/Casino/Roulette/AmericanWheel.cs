namespace RouletteGame;

/// <summary>Turns all the time. A spin throws the ball into it.</summary>
public class AmericanWheel : Component
{
    /// <summary>From pocket to pocket; -1 is the double zero.</summary>
    public static readonly int[] UsualNumbers =
    [
        14, 2, 0, 28, 9, 26, 30, 11, 7, 20, 32, 17, 5, 22, 34, 15, 3, 24, 36, 13, 1, -1, 27, 10, 25, 29, 12, 8, 19, 31, 18, 6, 21,
        33, 16, 4, 23, 35,
    ];

    /// <summary>How far a detector stands before its pocket, in pockets; its trigger lies as much farther on.</summary>
    public const float DetectorLead = 0.4f;

    /// <summary>Seconds in which a ball comes to rest. One that is caught somewhere is thrown again.</summary>
    const float Patience = 20;

    public Ball ball = null!;

    /// <summary>Degrees with each physics step.</summary>
    public float speed = 0.3f;

    public int[] numbers = UsualNumbers;

    /// <summary>How hard the ball is thrown: one of these.</summary>
    public float[] startValues = [13, 12, 14, 16, 11, 12.5f];

    public virtual void Spin()
    {
        CameraManager.instance.Spin();
        ResultManager.Instance.BeginSpin();
        CancelInvoke(Launch);
        Invoke(Launch, 0, every: Patience);
    }

    protected override void OnFirstFrame()
    {
        ServiceLocator.SubscribeMessage(MessageID.Roulette.Spin, this, Spin);
        // Its pocket carries it round until it is thrown.
        ball.Object.SetParent(Object);
        for (var pocket = 0; pocket < numbers.Length; pocket++)
        {
            var turn = Maths.Euler(0, (pocket - DetectorLead) * 360 / numbers.Length) * Transform.Rotation;
            var detector = Resources.Load<ResultDetector>("resultchecker")!.Instantiate(Transform.Position, turn, Object);
            detector.result = numbers[pocket];
        }
    }

    protected override void OnPhysicsStep() => Transform.Rotate(new(0, speed, 0));

    void Launch()
    {
        if (ResultManager.Instance.spinning)
            ball.Fire(Chance.Of(startValues));
        else
            CancelInvoke(Launch);
    }
}
