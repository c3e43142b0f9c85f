#pragma once

#include "engine/base/Event.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "markov/blackjack/BalanceSaveLoadService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/engine/MarkovProcessConfiguration.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Markov {

// Decides every hand before a card is dealt. Once a day, as long as the player can't pay what is left to
// build, a kinder graph decides.
class BlackJackMarkovChain final : public engine::Object,
                                   public SaveSystem::ISaveReader<BalanceGlobalSaveData>,
                                   public SaveSystem::ISaveWriter<BalanceGlobalSaveData> {
public:
    // So many crowns end the kind stretch of a day.
    static constexpr int MAX_COUNT_CROWN_BY_SESSION = 10;

    // Leaves what is decided in BlackJackMarkovProcessData.
    void Process();

    // Chooses the graph for the player's money and crowns, and builds it when it is another one than before.
    void AttemptSwitchChain();
    // Builds the graph anew, so everything rare is counted from the start again.
    void InitializeProcesses();

    // A crown was earned by building.
    engine::Task<> IncreaseCountCrownBySession();
    // A new day begins. The graph is chosen and built afterwards, by the caller.
    void Reset();
    engine::Task<> Save();

    bool IsImproveActive() const { return _isImproveActive; }
    // "IMPROVE" or "BASE", at each choice.
    engine::Event<const std::string&>& OnSwitchChain() { return _onSwitchChain; }

    void ReadSave(const BalanceGlobalSaveData* data) override;
    void WriteSave(BalanceGlobalSaveData& saveData) override;

private:
    // Forgets the hand that was being decided and decides one that only pays for its total.
    void ProcessTotalOnly();
    // None where nothing can be built yet.
    std::optional<std::int64_t> PriceOfWhatIsLeftToBuild() const;

    MarkovChain _markovChain;
    MarkovProcessConfiguration* _currentMarkovProcessConfiguration = nullptr;
    bool _isImproveActive = false;
    bool _isNewDailySession = true;
    int _countCrownBySession = 0;
    engine::Event<const std::string&> _onSwitchChain;

    engine::Inject<MarkovProcessConfiguration> _baseMarkovProcessConfiguration{"Base"};
    engine::Inject<MarkovProcessConfiguration> _improvedMarkovProcessConfiguration{"Improved"};
    engine::Inject<BlackJackMarkovProcessData> _blackJackMarkovProcessData;
    engine::Inject<Features::BlackJack::IDeckLevelsService> _deckLevelsService;
    engine::Inject<Features::Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<IBalanceSaveLoadService> _balanceSaveLoadService;
};

}
