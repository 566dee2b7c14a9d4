/*
 * Merges the far meshes of one block's people into a single skinned mesh. It sizes the arrays by
 * summing, then copies one person after the other, turned and moved to his place, and shifts his
 * vertex and joint numbers past those of the people before him. Bind poses follow the same order
 * of people and joints, and OnlookerBlock has to list its bones in that order too.
 */
namespace Content.Places.RingHall.Crowd;

/// <summary>Puts people who are far away into one mesh, so that all of them cost one draw call.</summary>
static class OnlookerMesh
{
    public static Mesh Of(Onlooker[] people)
    {
        var looks = Array.ConvertAll(people, person => person.Look.Far);
        var (corners, faces) = (looks.Sum(mesh => mesh.Positions.Length), looks.Sum(mesh => mesh.Indices.Length));
        var all = new Mesh(new Vector3[corners], new int[faces])
        {
            Name = "Onlookers", Normals = new Vector3[corners], Colors = new Color[corners],
                BoneWeights = new BoneWeight[corners],
            BindPoses = [.. people.SelectMany(BindPoses)],
        };
        var (corner, face) = (0, 0);
        for (var i = 0; i < people.Length; i++)
        {
            var (mesh, turn) = (looks[i], Maths.Euler(0, people[i].Yaw));
            // Everybody has as many.
            var firstJoint = i * people[i].Look.Joints.Length;
            // Here corner is still his first vertex. It advances only in the vertex loop, so
            // colours and indices have to be copied before that.
            mesh.Colors.CopyTo(all.Colors, corner);
            foreach (var index in mesh.Indices)
                all.Indices[face++] = corner + index;
            for (var j = 0; j < mesh.Positions.Length; j++, corner++)
            {
                all.Positions[corner] = people[i].At + Vector3.Transform(mesh.Positions[j], turn);
                all.Normals[corner] = Vector3.Transform(mesh.Normals[j], turn);
                var (first, second, blend) = mesh.BoneWeights[j];
                // For the third person, i = 2, the left arm's joint 2 becomes 2 * 4 + 2 = 10,
                // which is his left arm in OnlookerBlock's bones as well.
                all.BoneWeights[corner] = new(firstJoint + first, firstJoint + second, blend);
            }
        }
        return all;
    }

    static IEnumerable<Matrix4x4> BindPoses(Onlooker person)
    {
        // Turn first, then move, just as the vertices are placed above. It also matches the pose
        // OnlookerBlock gives the feet bone; if the two differed, the people would be drawn out of
        // place.
        var place = Matrix4x4.CreateFromQuaternion(Maths.Euler(0, person.Yaw)) * Matrix4x4.CreateTranslation(person.At);
        foreach (var joint in person.Look.Joints)
            yield return Matrix4x4.Invert(Matrix4x4.CreateTranslation(joint) * place, out var bind) ? bind : default;
    }
}
