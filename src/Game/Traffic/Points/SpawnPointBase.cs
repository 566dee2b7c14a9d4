namespace App.Spawn;

/// <summary>A marked place with a look of its own in drawings of the scene.</summary>
public class SpawnPointBase : BaseBehaviour
{
    public Color color = Color.Blue;
    public float radius = 0.25f;
    public float arrowForwardSize = 0.5f;
}
