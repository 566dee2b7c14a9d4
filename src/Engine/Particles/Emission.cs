namespace Engine.Particles;

/// <summary>Decides when particles of one system are born, and gives them their start.</summary>
sealed class Emission
{
    const float ShortestRound = 0.01f;

    /// <summary>So that a rate of one a frame gives one in every frame.</summary>
    const float Slack = 0.001f;

    Luck luck;
    Vector3 lastPlace;
    float time, due;

    /// <summary>The only round is over.</summary>
    public bool HasEnded { get; private set; }

    public void Begin(Vector3 place, int seed)
    {
        luck = new Luck(seed);
        lastPlace = place;
        (time, due, HasEnded) = (0, 0, false);
    }

    public void Step(ParticleSystem system, float seconds)
    {
        var place = system.Transform.Position;
        var way = place - lastPlace;
        lastPlace = place;
        if (HasEnded)
            return;
        var atOnce = RunRounds(system, seconds);
        if (!system.emits)
            return;
        Emit(system, atOnce);
        due = MathF.Min(due + way.Length() * system.ratePerMetre, system.maxCount);
        var count = (int)(due + Slack);
        due -= count;
        // Spread over the frame and the way, else a fast object leaves clumps.
        for (var i = 0; i < count; i++)
        {
            var back = (float)i / count;
            Bear(system, -way * back, seconds * back);
        }
    }

    public void Emit(ParticleSystem system, int count)
    {
        for (var i = 0; i < count; i++)
            Bear(system, Vector3.Zero, 0);
    }

    /// <summary>Lets the rounds go on, notes the steady births that fall due, and answers how many burst out.</summary>
    int RunRounds(ParticleSystem system, float seconds)
    {
        var burst = 0;
        var round = MathF.Max(system.duration, ShortestRound);
        while (seconds > 0 && !HasEnded)
        {
            var end = MathF.Min(time + seconds, round);
            foreach (var next in system.bursts)
                if (next.Time >= time && next.Time < end)
                    burst += next.Count;
            due += (end - time) * system.rate;
            seconds -= end - time;
            time = end;
            if (time < round)
                break;
            time = 0;
            HasEnded = !system.loop;
        }
        return burst;
    }

    void Bear(ParticleSystem system, Vector3 aside, float age)
    {
        if (system.Count >= system.maxCount)
            return;
        var transform = system.Transform;
        var scale = transform.WorldScale.Y;
        var (position, direction) = system.shape.PickInWorld(transform, ref luck);
        position += aside;
        if (!system.worldSpace)
        {
            position = transform.InverseTransformPoint(position);
            direction = transform.InverseTransformDirection(direction);
            scale = 1;
        }
        var velocity = direction * (luck.Of(system.startSpeed) * scale);
        var particle = new Particle
        {
            Position = position + velocity * age,
            Velocity = velocity,
            Age = age,
            Life = luck.Of(system.startLife),
            Size = luck.Of(system.startSize) * scale,
            Turn = luck.Of(system.startTurn),
            Spin = luck.Of(system.spin),
            Color = system.startColors[(int)(luck.Next() * system.startColors.Length)],
            Picture = (int)(luck.Next() * system.Pictures),
        };
        // Without any life left it has no picture: how far is it through none?
        if (particle.Age < particle.Life)
            system.Cloud.Add(particle);
    }
}
