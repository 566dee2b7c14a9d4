namespace App.Spawn;

/// <summary>A marked place. Its look in drawings of the scene counts for nothing yet.</summary>
public class SpawnPointBase : BaseBehaviour
{
    public Color color = Color.Blue;
    public float radius = 0.25f;
    public float arrowForwardSize = 0.5f;
}
