#include "features/competitions/tournament/TournamentGenerator.hpp"

#include "features/competitions/tournament/ProgressTrack.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/math/MathExtensions.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Features::Competitions {

using Balance::TableOf;
using Foundation::MathExtensions;
using Foundation::RandomExtensions;
using Rewards::MainRewardType;

TournamentSaveData TournamentGenerator::Generate(const TournamentTypeSettings& type,
                                                 const std::string& progressType) const {
    TournamentSaveData run;
    run.TournamentProgressRewards = MakeTrack(progressType);
    const int highestScore =
        std::ranges::max(run.TournamentProgressRewards, {}, &TournamentProgressRewardData::RequiredScore)
            .RequiredScore;
    run.TournamentMembersData = MakeRivals(type.CountMembers, highestScore);
    run.TournamentMembersData.push_back({.PlayerName = _playerService->Data().Name,
                                         .Number = int(run.TournamentMembersData.size()) + 1,
                                         .IsPlayer = true});
    const auto& places =
        TableOf<TournamentMemberRewardsDataContainer>(*_globalBalanceService, type.RewardsTable);
    for (const TournamentMemberData& member : run.TournamentMembersData)
        run.TournamentBattleRewards[member.Number] = MakePlaceReward(places.Get(member.Number));
    run.EnterTournamentDate = run.Created = Foundation::CurrentTime::Now();
    run.ScoreNeedToStart = type.RequiredToStartScore;
    run.NeedToShowWindowFirstTime = true;
    run.IsFirstTakeScore = true;
    ProgressTrack(run).FillStrip();
    return run;
}

std::vector<TournamentProgressRewardData>
TournamentGenerator::MakeTrack(const std::string& progressType) const {
    std::vector<TournamentProgressRewardData> track;
    for (const TournamentProgressData& row :
         TableOf<TournamentProgressContainer>(*_globalBalanceService).Get(progressType))
        track.push_back(
            {row.RewardNumber, row.RequiredScore, MakeReward(row.MainRewardType, row.Amount), false});
    if (track.empty())
        throw std::out_of_range("A tournament has no rewards of the type " + progressType);
    return track;
}

std::vector<TournamentMemberData> TournamentGenerator::MakeRivals(int count, int highestScore) const {
    if (count < 2)
        throw std::out_of_range("A tournament needs rivals");
    const auto* start = TableOf<TournamentMembersStartScoreContainer>(*_globalBalanceService).Get(count);
    if (!start)
        throw std::out_of_range("A tournament has no first scores for " + std::to_string(count));
    const int top = RandomExtensions::GetRandom(start->MinRangeForMaxScore, start->MaxRangeForMaxScore);
    const auto types = BotTypes(TableOf<TournamentBotConfigurationContainer>(*_globalBalanceService), count);
    const auto opponents = _fakePlayersService->GetFakeEnemies(count - 1);
    std::vector<TournamentMemberData> rivals;
    for (const Raids::FakePlayer& opponent : opponents) {
        const int number = int(rivals.size()) + 1;
        const TournamentBotConfigurationData& type = *types[std::size_t(number - 1)];
        const float percent = RandomExtensions::GetRandom(float(type.MinEndScore), float(type.MaxEndScore));
        const int startScore = StartScore(number + 1, count, start->MinScore, top);
        const int endScore = int(MathExtensions::RoundToEven(percent / 100 * float(highestScore)));
        rivals.push_back({.PlayerName = opponent.Name,
                          .Number = number,
                          .Score = startScore,
                          .MaxScore = std::max(startScore, endScore)}); // nobody loses points
    }
    return rivals;
}

// Larger ones are round numbers, as if they had been earned in raids.
int TournamentGenerator::StartScore(int position, int count, int bottom, int top) {
    const float share = float(position) / float(count);
    const int score = int(MathExtensions::RoundToEven(float(bottom) + float(top - bottom) * share));
    const int step = score < 10 ? 1 : score < 100 ? 10 : 100;
    return score / step * step;
}

std::vector<const TournamentBotConfigurationData*>
TournamentGenerator::BotTypes(const TournamentBotConfigurationContainer& configuration, int count) {
    if (configuration.Rows().empty())
        throw std::out_of_range("A tournament knows no kinds of rivals");
    std::vector<const TournamentBotConfigurationData*> types;
    for (const TournamentBotConfigurationData& row : configuration.Rows()) {
        const float share = float(count) * float(row.PlayersPercent) / 100;
        types.insert(types.end(), std::size_t(std::max(0.0, MathExtensions::RoundToEven(share))), &row);
    }
    if (types.size() > std::size_t(count))
        types.erase(types.begin(), types.end() - count);
    types.resize(std::size_t(count), &configuration.Rows().front());
    Foundation::CollectionExtensions::Shuffle(types);
    return types;
}

TournamentRewardData TournamentGenerator::MakePlaceReward(const TournamentMemberRewardsData& row) const {
    TournamentRewardData reward{.Money = MakeReward(MainRewardType::Money, row.MoneyReward),
                                .Energy = MakeReward(MainRewardType::Energy, row.EnergyReward)};
    for (const MainRewardType chest : {row.ChestType_1, row.ChestType_2})
        if (chest != MainRewardType::None)
            reward.ChestsData.push_back(_chestDataService->GetChestReward(chest));
    return reward;
}

Rewards::SharedReward TournamentGenerator::MakeReward(MainRewardType type, const std::string& amount) const {
    if (amount.empty() && !Rewards::IsChest(type))
        return nullptr;
    auto reward = _rewardTypeExtensions->CreateReward(type, amount);
    if (reward)
        _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

}
