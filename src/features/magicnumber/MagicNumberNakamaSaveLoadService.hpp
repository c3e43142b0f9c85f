#pragma once

#include "features/globalevents/GameContentEntityNotifyData.hpp"
#include "features/globalevents/RunSaveLoadService.hpp"

namespace Features::MagicNumber {

struct MagicNumberSaveData {
    // Of the run that the record belongs to.
    std::string MagicNumberSaveID;
    int CurrentCountPoints = 0;
    int UnseenPoints = 0; // of the last hand, until the table shows them
    bool IsFinish = false;
    bool IsFirstOpen = false; // kept as it was stored: nothing here asks for it
    int MaxPoints = 0;
    // Stays from run to run: who knows the event needs no mark on its button.
    GlobalEvents::GameContentEntityNotifyData GameContentEntityNotifyData;
};
BOOST_DESCRIBE_STRUCT(MagicNumberSaveData, (),
                      (MagicNumberSaveID, CurrentCountPoints, UnseenPoints, IsFinish, IsFirstOpen, MaxPoints,
                       GameContentEntityNotifyData))

struct MagicNumberStorageData {
    MagicNumber::MagicNumberSaveData MagicNumberSaveData;
};
BOOST_DESCRIBE_STRUCT(MagicNumberStorageData, (), (MagicNumberSaveData))

// The stored object.
class MagicNumberNakamaSaveLoadService final
    : public GlobalEvents::RunSaveLoadService<MagicNumberStorageData> {
public:
    MagicNumberNakamaSaveLoadService() : RunSaveLoadService("Event", "MagicNumber") {}
};

}
