namespace App.AI;

/// <summary>How a body moved before the shark held it.</summary>
readonly record struct RBToRepair(Body rigidbody, bool useGravity, FrozenAxes rigidbodyConstraints);
