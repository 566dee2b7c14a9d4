namespace App.Core;

public sealed class limitFramerate : Component
{
    protected override void OnCreated() => QualitySettings.TargetFrameRate = 60;
}
