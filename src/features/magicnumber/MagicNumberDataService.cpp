#include "features/magicnumber/MagicNumberDataService.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Features::MagicNumber {

void MagicNumberDataService::Start(int magicNumber, int maxPoints) {
    _magicNumber = magicNumber;
    if (Record().MaxPoints <= 0)
        Record().MaxPoints = maxPoints;
    _hands = BlackJack::OnHandPaid(*_questService, *_gameModesService,
                                   [this](const BlackJack::HandPrize& prize) { CountHand(prize); });
}

void MagicNumberDataService::CountHand(const BlackJack::HandPrize& prize) {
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
