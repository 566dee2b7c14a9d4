using Content.Money;

namespace Content.Traffic;

/// <summary>Gives a vehicle with a light bar its work in the city.</summary>
static class Duties
{
    public static SceneObject Policing(this SceneObject car)
    {
        var duty = new PoliceCarAI();
        car.Find<VehicleComponents>()!.policeCarAI = duty;
        // Above the roof, or the car itself would be in the way.
        var eyes = new SceneObject("Lookout") { Transform = { LocalPosition = new(0, 2, 0) } };
        eyes.Components.Add(new AIScanner
        {
            zones = Resources.Load<AIScannerZonesAsset>("Settings/Lookout"), maxAngle = 75, raycastOrigin = eyes.Transform,
        });
        car.Children.Add(eyes);
        return car.OnDuty(duty);
    }

    public static SceneObject Rescuing(this SceneObject car)
    {
        var duty = new AmbulanceAI();
        car.Find<VehicleComponents>()!.ambulanceAI = duty;
        return car.OnDuty(duty);
    }

    public static SceneObject Firefighting(this SceneObject car)
    {
        var control = new PlayerFiretruckControl();
        car.Find<VehicleComponents>()!.playerFiretruckControl = control;
        car.AddAll(control, new FiretruckAI { sirene = car.FindBelow<SireneController>(includeInactive: true) },
            new FiretruckDispatching
            {
                mark = Resources.Load<SceneObject>("Effects/JobMark")!.Find<GameplayEffect>(),
                flames = Resources.Load<SceneObject>("Effects/Fire"), coinsPerMetre = Economy.FireCall,
            });
        return car;
    }

    /// <summary>
    /// Whoever drives it is asked to fetch somebody. It is built for busy streets: a passenger leaves when a tenth of its health is lost.
    /// </summary>
    public static SceneObject Carrying(this SceneObject car, TaxiType whom)
    {
        car.Find<Deformation>()!.healthSensitivity = 0.25f;
        return car.With(new TaxiDispatching { type = whom, coinsPerMetre = Economy.Fare });
    }

    static SceneObject OnDuty(this SceneObject car, CrewVehicleAI duty)
    {
        duty.sirene = car.FindBelow<SireneController>(includeInactive: true);
        car.Components.Add(duty);
        return car;
    }
}
