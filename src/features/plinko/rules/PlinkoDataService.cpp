#include "features/plinko/rules/PlinkoDataService.hpp"

#include "logging/Log.hpp"

namespace Features::Plinko {

using namespace engine;

void PlinkoDataService::Initialize(PlinkoDefinitionData run, PlinkoTables tables) {
    _run = std::move(run);
    _tables = tables;
    for (PlinkoProgressRewardData& prize : _saveData.ProgressRewards)
        _rewardTypeExtensions->Refresh(prize.Reward);
    if (!_saveData.ProgressRewards.empty())
        AddNewPrizes();
}

void PlinkoDataService::AddNewPrizes() {
    std::vector<PlinkoProgressRewardData> prizes = _saveData.ProgressRewards;
    for (PlinkoProgressRewardData& prize : PrizesOfStage())
        if (prize.RequiredScore > _saveData.ProgressRewards.back().RequiredScore)
            prizes.push_back(std::move(prize));
    if (prizes.size() > _saveData.ProgressRewards.size())
        PlinkoLadder::Begin(_saveData, std::move(prizes));
}

void PlinkoDataService::SetupProgressRewards() { PlinkoLadder::Begin(_saveData, PrizesOfStage()); }

std::vector<PlinkoProgressRewardData> PlinkoDataService::PrizesOfStage() const {
    std::vector<PlinkoProgressRewardData> prizes;
    for (const auto& row : _tables.Progress->Get(_run, PlinkoBalanceType(_saveData.IndexBalance))) {
        Rewards::SharedReward reward = _rewardTypeExtensions->CreateReward(row.RewardType, row.RewardAmount);
        if (!reward) {
            Log::Plinko::Error("The prize for {} tickets has no reward", row.RequiredScore);
            reward = _rewardTypeExtensions->DefaultExceptionReward();
        }
        _biomeMultiplierService->MultiplyGameRewards(reward);
        prizes.push_back({row.RequiredScore, reward});
    }
    std::ranges::stable_sort(prizes, {}, &PlinkoProgressRewardData::RequiredScore);
    return prizes;
}

bool PlinkoDataService::HasNextStage() const {
    return !_tables.Progress->Get(_run, PlinkoBalanceType(_saveData.IndexBalance + 1)).empty();
}

void PlinkoDataService::EnterNextStage() {
    _saveData.AmountTickets =
        std::max(0, _saveData.AmountTickets - _saveData.ProgressRewards.back().RequiredScore);
    ++_saveData.IndexBalance;
    SetupProgressRewards();
}

Foundation::MetaData PlinkoDataService::ReasonOfDrop(std::string_view name) const {
    auto reason = Foundation::MetaDataCreator::Create("plinko ball", _saveData.Drop.Balls);
    reason.CallId = fmt::format("{} {} {}", name, _saveData.ID, _saveData.Drop.Number);
    return reason;
}

Task<> PlinkoDataService::ReturnDrop(Share<Rewards::Account> balls) {
    const PlinkoDrop drop = _saveData.Drop;
    try {
        if (!drop.IsPaid) // or nobody has heard the answer
            co_await balls->Sub(drop.Balls, ReasonOfDrop("plinko ball"));
        co_await balls->Add(drop.Balls, ReasonOfDrop("plinko ball back"));
    } catch (const Rewards::WalletRefusedError&) { // there were no balls for it
    }
    _saveData.Drop = {.Number = drop.Number + 1};
}

void PlinkoDataService::GiveOutBag() {
    Rewards::RewardsList& bag = _saveData.BagRewards;
    if (bag.empty())
        return;
    for (const Rewards::SharedReward& reward : _merger->AddUp(bag)) {
        auto reason = Foundation::MetaDataCreator::Create("Plinko rewards", "rewards");
        reason.CallId = fmt::format("plinko {} {}", _saveData.ID, _saveData.GivenRewards++);
        _giveoutRewardsService->AddReward(reward, reason);
    }
    bag.clear();
}

void PlinkoDataService::ReadSave(const PlinkoStorageData* data) {
    _saveData = data ? data->PlinkoSaveData : PlinkoSaveData();
    const int lastStage = int(PlinkoBalanceType::NG1);
    _saveData.IndexBalance = std::clamp(_saveData.IndexBalance, 0, lastStage);
}

void PlinkoDataService::WriteSave(PlinkoStorageData& data) { data.PlinkoSaveData = _saveData; }

}
