/*
 * Lists wing joints from the back outwards; their values index per-joint tables, so order matters.
 */
namespace Content.People.Winged;

enum WingJoint { Arm, Forearm, Hand }
