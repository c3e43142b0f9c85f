#include "features/magicnumber/MagicNumberDataService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::MagicNumber {

void MagicNumberDataService::Start(int magicNumber, int maxPoints) {
    _magicNumber = magicNumber;
    if (Record().MaxPoints <= 0)
        Record().MaxPoints = maxPoints;
    _hands = _questService->QuestUpdate().Subscribe([this](Progression::QuestType type, int) {
        if (type == Progression::QuestType::BlackJackCard)
            CountHand();
    });
}

void MagicNumberDataService::CountHand() {
    const BlackJack::HandPrize& prize =
        _gameModesService->BlackJack()->Resolve<BlackJack::HandPayment>()->Prize();
    if (prize.Value != _magicNumber || IsFinish())
        return;
    Hit(prize.Bet);
    _saveLoadService->Save();
}

void MagicNumberDataService::AddPoints(std::int64_t points) {
    Log::MagicNumber::Debug("Add {0} points", points);
    int& count = Record().CurrentCountPoints;
    count = int(std::clamp<std::int64_t>(count + points, 0, MaxPoints()));
}

}
