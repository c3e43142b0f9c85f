#include "features/magicnumber/MagicNumberDataService.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Features::MagicNumber {

void MagicNumberDataService::Start(int magicNumber, int maxPoints) {
    _magicNumber = magicNumber;
    if (Record().MaxPoints <= 0)
        Record().MaxPoints = maxPoints;
}

void MagicNumberDataService::UpdateScore(int score) {
    if (score > 0)
        _countScore = score;
}

void MagicNumberDataService::AddPoints(std::int64_t points) {
    Log::MagicNumber::Debug("Add {0} points", points);
    _countScore = 0;
    int& count = Record().CurrentCountPoints;
    count = int(std::clamp<std::int64_t>(count + points, 0, MaxPoints()));
}

}
