namespace Brivo.Runtime;

/// <summary>A sound that began, whether or not anybody could hear it.</summary>
/// <param name="At">Real seconds since the world began.</param>
/// <param name="Times">How often it was asked for in that frame.</param>
/// <param name="Gain">What its samples were multiplied with in the end.</param>
public readonly record struct PlayedSound(double At, Clip Clip, int Times, float Gain);
