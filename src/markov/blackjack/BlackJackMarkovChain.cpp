#include "markov/blackjack/BlackJackMarkovChain.hpp"

#include "logging/Log.hpp"
#include "markov/blackjack/HandNodes.hpp"

namespace Markov {

void BlackJackMarkovChain::Process() {
    AttemptSwitchChain();
    _blackJackMarkovProcessData->CleanUp();
    _blackJackMarkovProcessData->EnergyCap += _deckLevelsService->GetMultiplier();
    try {
        _markovChain.GenerateSequence(_currentMarkovProcessConfiguration->StartNode());
    } catch (const std::exception& error) {
        Log::Balance::Error("The hand could not be decided, it gets a plain total: {0}", error.what());
        ProcessTotalOnly();
    }
}

void BlackJackMarkovChain::ProcessTotalOnly() {
    _blackJackMarkovProcessData->CleanUp();
    _markovChain.GetMarkovNodeByType<CalculateDrawOrMoneyNode>()->Execute();
}

std::optional<std::int64_t> BlackJackMarkovChain::PriceOfWhatIsLeftToBuild() const {
    const auto* upgradeStorage = _upgradeStorage.Find();
    if (!upgradeStorage)
        return std::nullopt;
    return upgradeStorage->GetSumPriceUpgradesWhoDontBought(_countCrownBySession);
}

void BlackJackMarkovChain::AttemptSwitchChain() {
    const auto leftToBuild = PriceOfWhatIsLeftToBuild();
    const bool isFinished = _countCrownBySession >= MAX_COUNT_CROWN_BY_SESSION || !leftToBuild ||
                            _wallet->Money.Balance >= *leftToBuild;
    _isImproveActive = _isNewDailySession && !isFinished;
    _isNewDailySession = _isImproveActive; // once it has ended, the stretch is over for this day
    _luckyService->SetCanSubtractLucky(!_isImproveActive);

    MarkovProcessConfiguration& chosen =
        _isImproveActive ? *_improvedMarkovProcessConfiguration : *_baseMarkovProcessConfiguration;
    if (std::exchange(_currentMarkovProcessConfiguration, &chosen) != &chosen)
        InitializeProcesses();
    _onSwitchChain.Raise(_isImproveActive ? "IMPROVE" : "BASE");
    Log::Balance::Debug("{0} CONFIG NAME | {1} COUNT CROWN BY SESSION | {2} IS NEW DAILY SESSION | "
                        "{3} IS FINISH DAILY LIMIT | {4} MAX COUNT CROWN BY SESSION | "
                        "{5} SUM PRICE UPGRADES WHO DONT BOUGHT",
                        chosen.Name(), _countCrownBySession, _isNewDailySession, isFinished,
                        int(MAX_COUNT_CROWN_BY_SESSION), leftToBuild.value_or(0));
}

void BlackJackMarkovChain::InitializeProcesses() {
    _currentMarkovProcessConfiguration->InitializeProcesses(_markovChain);
    if (!_markovChain.GetMarkovNodeByType<CalculateDrawOrMoneyNode>()) {
        const auto* refused = std::exchange(_currentMarkovProcessConfiguration, nullptr);
        throw GraphError("config/markov/" + refused->Name() +
                         ".json: a CalculateDrawOrMoneyNode must be the From of some transition; hands that "
                         "can't be decided go there");
    }
}

engine::Task<> BlackJackMarkovChain::IncreaseCountCrownBySession() {
    if (++_countCrownBySession == MAX_COUNT_CROWN_BY_SESSION) {
        AttemptSwitchChain();
        InitializeProcesses();
    }
    return Save();
}

void BlackJackMarkovChain::Reset() {
    _countCrownBySession = 0;
    _isNewDailySession = true;
}

engine::Task<> BlackJackMarkovChain::Save() { return _balanceSaveLoadService->Save(); }

void BlackJackMarkovChain::ReadSave(const BalanceGlobalSaveData* data) {
    const BalanceGlobalSaveData read = data ? *data : BalanceGlobalSaveData();
    _isNewDailySession = read.IsNewDailySession;
    _countCrownBySession = read.CountCrownBySession;
}

void BlackJackMarkovChain::WriteSave(BalanceGlobalSaveData& saveData) {
    saveData = {.IsNewDailySession = _isNewDailySession, .CountCrownBySession = _countCrownBySession};
}

}
