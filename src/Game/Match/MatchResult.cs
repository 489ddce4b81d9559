using Brivo.Profile;

namespace Brivo.Match;

/// <summary>How a match has ended.</summary>
/// <param name="Record">With the rounds won so far, this one counted.</param>
/// <param name="Winner">The winning team; −1 for a draw.</param>
/// <param name="Gains">What it pays.</param>
public sealed record MatchResult(MatchRecord Record, int Winner, MatchGains Gains);
