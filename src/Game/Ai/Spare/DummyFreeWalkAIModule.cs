namespace App.AI;

/// <summary>For people who stand where they are while others would stroll.</summary>
public sealed class DummyFreeWalkAIModule : FreeWalkAIModule
{
    protected override void OnFrame() { }
}
