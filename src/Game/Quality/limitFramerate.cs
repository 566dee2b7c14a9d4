namespace App.Core;

/// <summary>More pictures a second would only heat the machine.</summary>
public sealed class limitFramerate : Component
{
    protected override void OnCreated() => QualitySettings.TargetFrameRate = 60;
}
