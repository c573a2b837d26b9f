/*
 * Stores a Quaternion directly; unset, it is all zeros, not the identity.
 */
using System.Numerics;

namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Quaternion : ConfiguredAnyActionParam<Quaternion>;
