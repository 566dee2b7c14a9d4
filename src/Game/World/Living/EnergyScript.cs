namespace App.Util;

/// <summary>
/// What running, flying and powers draw on. It fills up again whenever nothing draws. Costs are shares of
/// <see cref="maxEnergyBase"/> for each second, so a character with more energy lasts longer.
/// </summary>
public sealed class EnergyScript : Component
{
    public float maxEnergyBase = 100;

    /// <summary>Share of the full energy that comes back each second.</summary>
    public float recoverySpeed = 0.05f;
    public float fastRunCost = 0.23f;
    public float laserCost = 0.5f;
    public float flyCost = 0.15f;
    public float climbCost = 0.14f;
    public float fastSwimCost = 0.14f;
    public float underwaterFlyCost = 0.35f;

    /// <summary>Less than the length of a step, for rounding errors.</summary>
    const float WholeStep = Time.PhysicsStep * 0.9f;

    float currentEnergy;
    bool isConsumation;
    double lastConsumation;
    bool initialized;
    Agent? agent;

    /// <summary>Off: nothing costs energy.</summary>
    public bool IsActiveConsumeEnergy { get; private set; }

    public float CurrentEnergy => currentEnergy;

    public float MaxEnergy => Grown(maxEnergyBase, AttributeType.MaxEnergy);

    public void Init()
    {
        initialized = true;
        currentEnergy = MaxEnergy;
        IsActiveConsumeEnergy = true;
        agent = Find<Agent>();
    }

    /// <summary>0 to 1.</summary>
    public float GetCurrentEnergy()
    {
        if (!initialized)
            Init();
        return currentEnergy / MaxEnergy;
    }

    public float GetMaxEnergy() => MaxEnergy;

    public float GetRecoverySpeed() => Grown(recoverySpeed, AttributeType.EnergyRegeneration);

    public float GetClimbEnergy() => Grown(climbCost, AttributeType.ClimbEnergyCost);

    public void SetIsActiveConsumeEnergy(bool isActiveConsumeEnergy) => IsActiveConsumeEnergy = isActiveConsumeEnergy;

    public void ConsumeEnergy(float amount)
    {
        isConsumation = true;
        if (IsActiveConsumeEnergy)
            currentEnergy = Math.Max(0, currentEnergy - amount);
    }

    public void ConsumeEnergyPercentually(float consumePercentually, float deltaTime) =>
        ConsumeEnergy(maxEnergyBase * consumePercentually * deltaTime);

    public void ConsumeFastRunEnergy(float deltaTime) => ConsumeEnergyPercentually(fastRunCost, deltaTime);

    public void ConsumeLaserEnergy(float deltaTime) => ConsumeEnergyPercentually(laserCost, deltaTime);

    public void ConsumeFlyEnergy(float deltaTime, bool underwater) =>
        ConsumeEnergyPercentually(underwater ? underwaterFlyCost : flyCost, deltaTime);

    public void ConsumeClimbEnergy(float deltaTime) => ConsumeEnergyPercentually(GetClimbEnergy(), deltaTime);

    public void ConsumeFastSwimEnergy(float deltaTime) => ConsumeEnergyPercentually(fastSwimCost, deltaTime);

    protected override void OnCreated()
    {
        if (!initialized)
            Init();
    }

    protected override void OnFrame()
    {
        if (isConsumation)
            lastConsumation = Time.ExactNow;
        // On fast screens there are frames without a step, in which nobody could have drawn on it.
        else if (Time.ExactNow - lastConsumation > WholeStep)
            currentEnergy = Math.Min(currentEnergy + MaxEnergy * GetRecoverySpeed() * Time.Delta, MaxEnergy);
        isConsumation = false;
    }

    float Grown(float value, AttributeType attribute) => value * (1 + agent.GetAttributeValuePercentual(attribute));
}
