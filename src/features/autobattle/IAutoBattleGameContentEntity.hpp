#pragma once

namespace Features::AutoBattle {

class IFoldEventNakamaSaveLoadService;
class IFoldEventProgressService;

// The running card battle, to the table, whose folded hands open it.
class IAutoBattleGameContentEntity {
public:
    virtual ~IAutoBattleGameContentEntity() = default;
    virtual IFoldEventProgressService& FoldEventProgressService() = 0;
    virtual IFoldEventNakamaSaveLoadService& FoldEventNakamaSaveLoadService() = 0;
};

}
