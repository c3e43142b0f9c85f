#pragma once

#include "features/blackjack/rewards/PaidHands.hpp"
#include "features/magicnumber/MagicNumberSaveLoadService.hpp"

namespace Features::MagicNumber {

// Counts the points of a run. A hand scores as soon as it is paid, so that no end of the game takes its
// points; the bar has them when the table has shown them.
class MagicNumberDataService final : public engine::Object {
public:
    int MagicNumber() const { return _magicNumber; }
    int CurrentCountPoints() const { return Record().CurrentCountPoints; }
    int MaxPoints() const { return Record().MaxPoints; }
    bool IsFinish() const { return Record().IsFinish; }
    float Progress() const { return MaxPoints() > 0 ? float(CurrentCountPoints()) / float(MaxPoints()) : 1; }

    // A run that has its points already keeps them, whatever kingdom the player is in by now.
    void Start(int magicNumber, int maxPoints);
    bool IsHit() const { return !IsFinish() && Record().UnseenPoints > 0; }
    void Hit(std::int64_t points) { Record().UnseenPoints += int(points); }
    // Into the bar; tells how many.
    int AddUnseenPoints() {
        const int points = std::exchange(Record().UnseenPoints, 0);
        AddPoints(points);
        return points;
    }
    void AddPoints(std::int64_t points);
    bool IsFull() const { return CurrentCountPoints() >= MaxPoints(); }
    void Finish() { Record().IsFinish = true; }

private:
    MagicNumberSaveData& Record() const { return _saveLoadService->SaveData(); }

    void CountHand(const BlackJack::HandPrize& prize);

    int _magicNumber = 0;
    engine::Subscription _hands;
    engine::Inject<MagicNumberSaveLoadService> _saveLoadService;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
