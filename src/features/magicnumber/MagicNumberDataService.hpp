#pragma once

#include "features/magicnumber/MagicNumberSaveLoadService.hpp"

namespace Features::MagicNumber {

// Counts the points of a run. A hand scores once, also when two queues see it.
class MagicNumberDataService final : public engine::Object {
public:
    int MagicNumber() const { return _magicNumber; }
    int CurrentCountPoints() const { return Record().CurrentCountPoints; }
    int MaxPoints() const { return Record().MaxPoints; }
    bool IsFinish() const { return Record().IsFinish; }
    float Progress() const { return MaxPoints() > 0 ? float(CurrentCountPoints()) / float(MaxPoints()) : 1; }

    // A run that has its points already keeps them, whatever kingdom the player is in by now.
    void Start(int magicNumber, int maxPoints);
    // The value of the hand on the table; 0 between two hands leaves the last one.
    void UpdateScore(int score);
    bool IsHit() const { return !IsFinish() && _countScore == _magicNumber; }
    // For the last hand.
    void AddPoints(std::int64_t points);
    bool IsFull() const { return CurrentCountPoints() >= MaxPoints(); }
    void Finish() { Record().IsFinish = true; }

private:
    MagicNumberSaveData& Record() const { return _saveLoadService->SaveData(); }

    int _magicNumber = 0;
    int _countScore = 0;
    engine::Inject<MagicNumberSaveLoadService> _saveLoadService;
};

}
