using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>
/// Makes the light form of a vehicle out of the full one, for small computers. It looks, drives, burns and explodes the same, but
/// its body is one sheet that neither dents nor loses panels, its windows are dark and whole, and it has fewer corners.
/// </summary>
static class PlainVehicle
{
    /// <summary>Metres by which a surface may lie elsewhere.</summary>
    const float Error = 0.006f, WheelError = 0.01f;

    public static SceneObject Of(SceneObject vehicle)
    {
        if (vehicle.TryFind(out CarController? car))
            Weld(vehicle, vehicle.Find<VehicleComponents>()!, car);
        foreach (var same in vehicle.FindAllBelow<MeshRenderer>(includeInactive: true).Where(part => part.mesh is not null)
            .GroupBy(part => part.mesh!))
        {
            var thinned = same.Key.Thinned(same.First().Object.Name == WheelSet.TyreName ? WheelError : Error);
            foreach (var part in same)
                part.mesh = thinned;
        }
        return vehicle;
    }

    /// <summary>What is left are the body, two doors that still open, the number, and what moves or shines by itself.</summary>
    static void Weld(SceneObject vehicle, VehicleComponents hub, CarController car)
    {
        foreach (var name in (string[])[CarFromAfar.Name, CarWindows.FromAfarName, CarBuilder.SteeringWheelName])
            vehicle.Children.First(child => child.Name == name).DestroyNow();
        var furniture = vehicle.Children.First(child => child.Name == CarBuilder.FurnitureName).Find<MeshRenderer>()!;
        var paint = vehicle.Find<VehiclePaint>()!;
        JoinPlates(vehicle, paint);
        var sheets = vehicle.FindAllBelow<MeshRenderer>()
            .Where(part => part.Enabled && !car.m_WheelMeshes.Contains(part.Object) && !paint.plates.Contains(part)
                && !MovingParts.Contain(part.Object)).ToArray();

        SceneObject[] frames = [vehicle, hub.door!.Object, hub.passengerDoor!.Object];
        var whole = new JoinedParts(areLettersRead: true);
        var joined = frames.Select(frame =>
        {
            var own = new JoinedParts(areLettersRead: true);
            foreach (var sheet in sheets.Where(sheet => frames.Last(sheet.Object.IsBelow) == frame))
            {
                own.Add(sheet, frame.Transform);
                if (sheet != furniture)
                    whole.Add(sheet, vehicle.Transform);
            }
            return own.Build(frame.Name);
        }).ToArray();

        foreach (var sheet in sheets)
            if (!frames.Contains(sheet.Object))
                Dissolve(sheet.Object, vehicle);
        foreach (var (frame, (mesh, materials)) in frames.Zip(joined))
        {
            var renderer = frame.Find<MeshRenderer>()!;
            (renderer.mesh, renderer.materials) = (mesh, materials);
        }
        // As sturdy as the full form.
        var damage = new DeformationLowQuality();
        damage.deadlySpeed /= vehicle.Find<Deformation>()!.healthSensitivity;
        foreach (var component in frames.SelectMany(frame => frame.Components).Where(IsForDents).ToArray())
            component.DestroyNow();
        var parts = frames.Select(frame => frame.Find<Renderer>()!).ToArray();
        vehicle.Components.Add(damage);
        paint.painted = [.. parts, CarFromAfar.AddTo(vehicle, parts, whole, begins: 0)];
    }

    /// <summary>Those in front and behind become one thing, for every number that a vehicle can have.</summary>
    static void JoinPlates(SceneObject vehicle, VehiclePaint paint)
    {
        if (paint.plates.Length == 0)
            return;
        var poses = paint.plates.Select(plate => plate.Transform.LocalToWorld * vehicle.Transform.WorldToLocal).ToArray();
        foreach (var plate in paint.plates)
            plate.Object.DestroyNow();
        paint.numbers =
            [.. paint.numbers.Select(number => poses.Aggregate(new MeshBuilder(), (both, pose) => both.Add(number, pose)).Build("Plates"))];
        var plates = new MeshRenderer { mesh = paint.numbers[0], material = Lettering.Material, castsShadow = false };
        vehicle.Children.Add(new SceneObject(CarLamps.PlateName) { Components = { plates } });
        paint.plates = [plates];
    }

    /// <summary>Lamps that can shine stay where they are.</summary>
    static void Dissolve(SceneObject sheet, SceneObject vehicle)
    {
        if (sheet.IsDestroyed)
            return;
        foreach (var child in sheet.Children.ToArray())
            child.SetParent(vehicle);
        sheet.DestroyNow();
    }

    static bool IsForDents(Component component) =>
        component is ImpactDeformable or Deformation or DeformationController or DropOff or LodGroup
        or WholeFromAfar || component is BoxCollider && component.Object.TryFind(out DropOff? _);
}
